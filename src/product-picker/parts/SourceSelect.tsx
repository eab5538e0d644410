import { useTranslate } from '@/language/useTranslate';
import { ListRow } from '@/design-system/cards/ListRow';
import { Page } from '@/design-system/page/Page';
import { Section } from '@/design-system/page/Section';
import { Card } from '@/design-system/kit/Card';
import { Icon } from '@/design-system/kit/Icon';
import { Text } from '@/design-system/kit/Text';
import { View } from '@/design-system/kit/View';
import { nameOfList } from '@/saved-products/nameOfList';
import { useGetSavedProductCountPerList } from '@/saved-products/queries';

import type { AddProductProps } from '../AddProduct';

interface SourceSelectProps extends Pick<AddProductProps, 'setMode'> {
  addScan: boolean;
}

/** The choice between the ways to find a product. */
export function SourceSelect({ setMode, addScan }: SourceSelectProps) {
  const t = useTranslate();
  const filled = Object.entries(useGetSavedProductCountPerList()).filter(([, count]) => count > 0);
  return (
    <Page>
      <Section title={t('compareScreen.addModal.title')} marginH="pagePad">
        <View row wrap gap="md">
          {(['barcode', 'search', ...(addScan ? (['scan'] as const) : [])] as const).map((source) => (
            <Card
              key={source}
              centerH
              gap="md"
              paddingV="xl"
              onPress={() => setMode(source)}
              style={{ flexBasis: '45%', flexGrow: 1 }}
            >
              <Icon name={source} size={24} color="$iconGeneral" />
              <Text type="text70M" center>
                {t(`compareScreen.addModal.${source}`)}
              </Text>
            </Card>
          ))}
        </View>
      </Section>
      {filled.length > 0 && (
        <View gap="md" marginH="pagePad">
          <Text type="text80M" color="$textNeutralHeavy" heading={2}>
            {t('compareScreen.addModal.lists')}
          </Text>
          {filled.map(([listName, count]) => (
            <ListRow
              key={listName}
              icon="bookmark"
              tone="primary"
              title={nameOfList(listName, t)}
              subtitle={t('countSaved', { count })}
              trailing={<Icon name="chev_right" size={20} />}
              onPress={() => setMode(`list_${listName}`)}
            />
          ))}
        </View>
      )}
    </Page>
  );
}
