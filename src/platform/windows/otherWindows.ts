let channel: BroadcastChannel | undefined;

/** The browser's other windows of the app. A window sends and receives while it has a listener. */
export const otherWindows = {
  tell(message: unknown): void {
    // oxlint-disable-next-line unicorn/require-post-message-target-origin -- a channel stays within its origin
    channel?.postMessage(message);
  },

  onMessage<Message>(listener: (message: Message) => void): () => void {
    const opened = new BroadcastChannel('velora');
    opened.addEventListener('message', ({ data }: MessageEvent<Message>) => listener(data));
    channel = opened;
    return () => {
      opened.close();
      if (channel === opened) channel = undefined;
    };
  },
};
