/*
 * Shows site messages in two ways. The banners at the top name topics, for which a request goes
 * out when the samples are mounted. The three below are handed a message built here, with one, two
 * or three buttons, and so do not depend on that request.
 */
import { useEffect } from 'react';

import { RotatingBanners } from '@/components/RotatingBanners';
import { SiteMessage } from '@/components/SiteMessage';
import { Colors } from '@/components/tokens';
import { getForegroundData } from '@/data/requests/session';
import { useAppDispatch } from '@/data/store/hooks';
import { JSON_TOPIC, SITE_MESSAGES } from '@/text/constants';

import { Sample } from '../Sample';

/**
 * The address starts with the page's own origin, and the optional chaining keeps the module from
 * throwing at load where there is no `location`.
 */
const picture = `${globalThis.location?.origin}/site/pictures/banner/membership.svg`;
/**
 * Only 'Join' is marked as primary, so each sample has exactly one such button.
 */
const button = (name: string) => ({ name, isPrimary: name === 'Join', deeplink: 'velmora://shop' });

export function Messages() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    // join() without an argument puts commas between the topics, so all of them go in one request.
    dispatch(getForegroundData({ topics: Object.values(SITE_MESSAGES).join() }));
  }, [dispatch]);
  return (
    <>
      <Sample title="Home">
        <RotatingBanners topics={[SITE_MESSAGES.HOME]} sliderStyle={{ backgroundColor: Colors.uiColor10 }} />
      </Sample>
      <Sample title="Shop">
        <RotatingBanners isImage topics={[SITE_MESSAGES.BANNER, 'shop']} />
      </Sample>
      {[['Join'], ['Join', 'More'], ['Join', 'More', 'Never']].map((names) => (
        <Sample key={names.length} title={`Buttons: ${names.length}`}>
          <SiteMessage
            siteMessage={{
              topics: [JSON_TOPIC],
              message: JSON.stringify({ imageUrl: picture, buttons: names.map(button) }),
            }}
          />
        </Sample>
      ))}
    </>
  );
}
