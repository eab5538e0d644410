import { Card } from '@/design-system/kit/Card';
import { Example } from '@/design-system/gallery/Example';
import type { GalleryPage } from '@/design-system/gallery/GalleryPage';
import { settings } from '@/platform/settings/settings';

import { MarkdownToReact } from '../MarkdownToReact';

const everyMark = `## Retinol without the drama
Start slowly. Your skin needs about **six weeks** to get used to it, and there is no prize for being faster.
### The first month
- Two evenings a week, on **dry** skin
- A pea of it is enough for your whole face
-- Leave out the corners of your nose and your eyelids
![A shelf above a sink](${settings.serverURL}/pictures/scenes/bathroom.svg)
*Any shelf that stays dry will do.*
% ### Sunscreen every morning, also when it rains
### What goes with it
+ **Ceramides** and **panthenol** calm what retinol stirs up
~ **Glycolic acid** on the same evening
## Watch how much is a pea
_yt_velora-3
_btn_products`;

export const markupPage: GalleryPage = {
  title: 'Markup',
  Examples: () => (
    <Example name="Every mark">
      <Card>
        <MarkdownToReact
          content={everyMark}
          btn_mapper={{ _btn_products: { text: 'See products with retinol' } }}
        />
      </Card>
    </Example>
  ),
};
