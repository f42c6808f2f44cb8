import { phone } from '../harness/phone';

// The user always shares the link.
phone.fakeModule('ShareModule', { share: async () => ({ action: 'sharedAction' }) });
phone.fakeModule('ActionSheetManager', {
  showShareActionSheetWithOptions: (_content: object, _onFailure: unknown, onEnd: (isShared: boolean) => void) =>
    onEnd(true),
});
