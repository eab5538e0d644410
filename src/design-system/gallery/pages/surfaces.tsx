import { useState } from 'react';
import { ScrollView } from 'react-native';

import { Avatar } from '../../kit/Avatar';
import { Badge } from '../../kit/Badge';
import { Card } from '../../kit/Card';
import { Chip } from '../../kit/Chip';
import { Collapsible } from '../../kit/Collapsible';
import { ConnectionStatusBar } from '../../kit/ConnectionStatusBar';
import { Icon } from '../../kit/Icon';
import { LoaderScreen } from '../../loading/LoaderScreen';
import { PullToRefresh } from '../../loading/PullToRefresh';
import { StateScreen } from '../../loading/StateScreen';
import { Text } from '../../kit/Text';
import { View } from '../../kit/View';
import { Example } from '../Example';
import type { GalleryPage } from '../GalleryPage';

function Surfaces() {
  const [isChosen, setChosen] = useState(true);
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => setRefreshing(false), 1000);
  };
  return (
    <>
      <Example name="Cards">
        <Card>
          <Text>A card for one thing</Text>
        </Card>
        <Card row spread centerV onPress={() => undefined}>
          <Text flex>A card to press, with a text that is so long that it takes a second line</Text>
          <Icon name="chev_right" />
        </Card>
      </Example>
      <Example name="Badges" row>
        <Badge label={7} />
        <Badge label="New" bg="$green" color="$textSuccess" />
        <Badge label="SPF 50" icon="day" bg="$amber" color="$textWarning" />
        <Badge icon="heart" bg="$backgroundPrimaryHeavy" />
        <Badge aria-label="Unread" role="img" />
      </Example>
      <Example name="Chips" row>
        <Chip label="Vegan" icon="feather" onPress={() => undefined} />
        <Chip label="For dry skin" isSelected={isChosen} onPress={() => setChosen(!isChosen)} />
        <Chip label="Serum" iconRight="close" onPress={() => undefined} />
      </Example>
      <Example name="Avatars" row>
        <Avatar name="Ana Gómez" />
        <Avatar />
        <Avatar
          name="Lee"
          size={72}
          source="data:image/svg+xml,%3Csvg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 1 1'%3E%3Crect width='1' height='1' fill='teal'/%3E%3C/svg%3E"
        />
      </Example>
      <Example name="Collapsible">
        <Collapsible header="What is in it?">
          <Text>Water, glycerin and a little niacinamide.</Text>
        </Collapsible>
      </Example>
      <Example name="Pull to refresh">
        <View style={{ height: 160 }}>
          <PullToRefresh isRefreshing={isRefreshing} onRefresh={refresh}>
            {(refreshControl) => (
              <ScrollView refreshControl={refreshControl} tabIndex={0}>
                {Array.from({ length: 10 }, (_, index) => (
                  <Text key={index} padding="md">
                    Row {index + 1}
                  </Text>
                ))}
              </ScrollView>
            )}
          </PullToRefresh>
        </View>
      </Example>
      <Example name="States">
        <StateScreen
          title="Nothing here yet"
          subtitle="Save a product and it waits for you here."
          buttonLabel="Find products"
        />
        <View style={{ height: 80 }}>
          <LoaderScreen message="Loading..." />
        </View>
        <View style={{ height: 110 }}>
          <ConnectionStatusBar isConnected={false} text="You are offline" />
        </View>
      </Example>
    </>
  );
}

export const surfaces: GalleryPage = { title: 'Surfaces', Examples: Surfaces };
