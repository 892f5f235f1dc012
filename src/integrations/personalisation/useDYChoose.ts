import { operations } from '@/data/api/operations';
import type { PageView } from '@/data/api/operations/personalisation';
import { typedRequest } from '@/data/api/typedRequest';
import { PersonalisedContent } from '@/data/records/personalisation';
import { useCustomer } from '@/data/session/useCustomer';
import { useSession } from '@/data/session/useSession';

import { DynamicYieldStorage } from './dynamicYieldStorage';

const currentCustomer = () => String(useCustomer.getState().id ?? '');

/** What goes with one product says nothing of the next: until there is an answer the back end's own choice shows. */
function forgetLastProduct({ selectors }: PageView) {
  const { dyData, setDyData } = useSession.getState();
  setDyData({ ...dyData, ...Object.fromEntries(selectors.map((name) => [name, undefined])) });
}

let lastProduct = '';

/** `product` is the one that the page is about, if any. */
async function chooseDYDataMutation(page: PageView, product = '') {
  if (product && product !== lastProduct) {
    lastProduct = product;
    forgetLastProduct(page);
  }
  const { choices, cookies } = await typedRequest(
    operations.personalisation.chooseDYData,
    PersonalisedContent,
    page,
  );
  const cookie = (name: string) => cookies.find((one) => one.name === name)?.value ?? '';
  const ids = { dyCustomerId: cookie('_dyid_server'), sessionId: cookie('_dyjsession') };
  const saved = new DynamicYieldStorage(currentCustomer()).saveSession(ids);

  const chosen = choices.flatMap(({ name, variations }) => {
    const payload = variations?.[0]?.payload;
    return payload ? [[name, payload.data]] : [];
  });
  const { dyData, setDyData } = useSession.getState();
  setDyData({ ...dyData, ...Object.fromEntries(chosen) });
  await saved;
}

/** Asks for the personalised content of a page. It adds to what earlier pages brought. */
export const useDYChoose = () => ({ chooseDYDataMutation });
