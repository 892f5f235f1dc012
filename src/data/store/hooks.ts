import { useStore } from 'react-redux';

import type { AppStore } from './configureStore';
import type { RequestStore } from './requestAction';

export const useAppStore = useStore.withTypes<AppStore>();

export const useAppDispatch = (): RequestStore['dispatch'] => useAppStore().dispatch;
