import { create } from 'zustand';

import { nativeModule } from '../nativeModule';

interface ChatModule {
  initialize(appId: string, isLive: boolean): Promise<void>;
  openChat(): Promise<void>;
  setUser(fullName: string, email: string): Promise<void>;
  logOut(): Promise<void>;
}

/** Whether the plain panel is open that takes the vendor's place where its module is not linked. */
export const useChatPanel = create(() => ({ isOpen: false }));

const panel: ChatModule = {
  initialize: async () => {},
  openChat: async () => useChatPanel.setState({ isOpen: true }),
  setUser: async () => {},
  logOut: async () => useChatPanel.setState({ isOpen: false }),
};

/** The chat with customer care. */
export const chat = nativeModule<ChatModule>('GladlyChatModule') ?? panel;
