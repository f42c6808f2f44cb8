import { Button } from '../../components/button/Button';
import { useToast } from '../../components/toast/useToast';
import { TextLink } from '../blocks/TextLink';
import type { DocPageRecord } from '../DocPageRecord';

const TOAST_KIT = 'https://github.com/calintamas/react-native-toast-message';

const Toasts = () => {
  const { showInfoToast, showSuccessToast, showWarningToast, showErrorToast } = useToast();
  return (
    <>
      <Button onPress={() => showInfoToast('This is an info toast')}>Show info toast</Button>
      <Button onPress={() => showSuccessToast('This is a success toast')}>Show success toast</Button>
      <Button onPress={() => showWarningToast('This is a warning toast')}>Show warning toast</Button>
      <Button onPress={() => showErrorToast('This is an error toast')}>Show error toast</Button>
    </>
  );
};

const CustomToasts = () => {
  const { showToast, showSuccessToast } = useToast();
  return (
    <>
      <Button
        onPress={() =>
          showToast('info', 'This is a custom toast', { visibilityTime: 1000, props: { testID: 'custom toast' } })
        }
      >
        Custom toast with reduced duration
      </Button>
      <Button
        onPress={() =>
          showSuccessToast('This is a custom success toast', {
            visibilityTime: 1000,
            props: { testID: 'custom success toast' },
          })
        }
      >
        Custom success toast with reduced duration
      </Button>
    </>
  );
};

const shorthand = (end = '') =>
  `(\n  text: string,\n\n\n  settings?: ToastOptions & Omit<ViewProps, 'children'>${end}\n) => void`;

export const ToastPage: DocPageRecord = {
  title: 'Toast',
  blocks: [
    {
      text: (
        <>
          Component for Toast notifications. Extends the{' '}
          <TextLink url={TOAST_KIT}>&apos;react-native-toast-message&apos;</TextLink> library and exposes toasting API
          through the &quot;useToast&quot; hook.
        </>
      ),
    },

    { heading: 'ToastContainer' },
    {
      text: "Render the ToastContainer component in your app's entry file, as the LAST CHILD in the View hierarchy (along with any other components that might be rendered there):",
      gap: 's',
    },
    {
      snippet: `
const App = () => (
  <>
    <Screens />
    <ToastContainer />
  </>
);`,
    },

    { heading: 'Calling Toasts' },
    {
      text: 'Toasts are invoked through the "useToast" hook. It presents several methods to call toasts.',
      gap: 's',
    },
    {
      text: 'NOTE: By the default all toasts remain visible for 2000ms. Error toasts have twice longer duration.',
      gap: 's',
    },
    { text: 'NOTE: When multiple toasts have to be shown, they will queue, according to the invocation order.' },
    { showcase: Toasts, layout: 'tight stack' },
    {
      snippet: `
const Example = () => {
  const { showInfoToast, showSuccessToast, showWarningToast, showErrorToast } = useToast();
  return (
    <>
      <Button onPress={() => showInfoToast('This is an info toast')}>Show info toast</Button>
      <Button onPress={() => showSuccessToast('This is a success toast')}>Show success toast</Button>
      <Button onPress={() => showWarningToast('This is a warning toast')}>Show warning toast</Button>
      <Button onPress={() => showErrorToast('This is an error toast')}>Show error toast</Button>
    </>
  );
};`,
    },

    { heading: 'Custom Toast Configuration' },
    {
      text: (
        <>
          The &quot;showToast&quot; method can be used to call toasts with custom settings. The other toast utility
          methods also accept configuration payload to override the defaults. Detailed API of the underlying Toast
          library can be seen <TextLink url={`${TOAST_KIT}/blob/main/docs/api.md`}>here</TextLink>.
        </>
      ),
      gap: 's',
    },
    {
      text: 'NOTE: The Design System guidelines do not encourage customization of the Toast config, as the overrides might break consistency.',
    },
    { showcase: CustomToasts, layout: 'tight stack' },
    {
      snippet: `
const Example = () => {
  const { showToast, showSuccessToast } = useToast();
  const settings = (testID) => ({ visibilityTime: 1000, props: { testID } });
  return (
    <>
      <Button onPress={() => showToast('info', 'This is a custom toast', settings('custom toast'))}>
        Custom toast with reduced duration
      </Button>
      <Button
        onPress={() =>
          showSuccessToast('This is a custom success toast', settings('custom success toast'))
        }
      >
        Custom success toast with reduced duration
      </Button>
    </>
  );
};`,
    },

    { heading: 'API' },
    {
      api: [
        {
          name: 'showToast',
          options: `(\n  type: 'info' | 'success' | 'error' | 'warning',\n\n\n  text: string,\n\n\n  settings?: ToastOptions & Omit<ViewProps, 'children'>\n) => void`,
          description: 'Show a toast notification with the given settings.',
        },
        { name: 'showInfoToast', options: shorthand(), description: 'Shorthand method to call an info toast.' },
        { name: 'showSuccessToast', options: shorthand(), description: 'Shorthand method to call a success toast.' },
        {
          name: 'showWarningToast',
          options: shorthand('\n\n'),
          description: 'Shorthand method to call a warning toast.',
        },
        { name: 'showErrorToast', options: shorthand('\n\n'), description: 'Shorthand method to call a error toast.' },
      ],
    },
  ],
};
