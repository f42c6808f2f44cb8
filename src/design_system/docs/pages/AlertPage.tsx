import { Alert, type AlertProps } from '../../components/alert/Alert';
import type { DocPageRecord } from '../DocPageRecord';

const ALERTS: AlertProps[] = [
  { title: 'Alert info' },
  { type: 'success', title: 'Alert succcess' },
  { type: 'warning', title: 'Alert warning' },
  { type: 'danger', title: 'Alert danger' },
];

const MESSAGE =
  'Lorem ipsum dolor sit amet, consectetur adipiscing elit, sed do eiusmod tempor incididunt ut labore et dolore magna aliqua.';

const Alerts = (more: Partial<AlertProps>) => ALERTS.map((alert) => <Alert key={alert.title} {...alert} {...more} />);

const onClose = () => console.log('On click close');

const Dismissable = () => (
  <>
    {ALERTS.map((alert, index) => (
      <Alert key={alert.title} {...alert} dismissable onClose={index === 0 ? onClose : undefined} />
    ))}
    <Alerts message={MESSAGE} dismissable />
  </>
);

export const AlertPage: DocPageRecord = {
  title: 'Alert',
  blocks: [
    { text: 'An alert shows a short, important message that draws attention without interrupting the task at hand.' },

    { heading: 'Types' },
    { text: 'There are four types of alert: success, warning, danger and info, which is the default.', gap: 's' },
    { example: () => <Alerts /> },

    { heading: 'With title and message' },
    { text: 'A message below the title is optional.', gap: 's' },
    { showcase: () => <Alerts message={MESSAGE} /> },
    {
      snippet: `
<Alert
  title="Alert title"
  message="${MESSAGE}"
/>`,
    },

    { heading: 'Dismissable' },
    { text: 'An alert can carry a close action, placed at its end.', gap: 's' },
    { showcase: Dismissable },
    {
      snippet: `
<Alert
  dismissable
  title="Alert info"
  style={{ marginBottom: theme.spacingS }}
  onClose={() => console.log('On click close')}
/>`,
    },

    { heading: 'Auto Dismiss' },
    {
      text: 'An alert can dismiss itself after 5 seconds, which suits temporary notices that need no action.',
      gap: 's',
    },
    {
      showcase: () => (
        <Alert
          title="This alert will auto-dismiss"
          message="This alert will automatically disappear after 5 seconds."
          autoDismiss
          dismissable
        />
      ),
    },
    {
      snippet: `
<Alert
  autoDismiss
  dismissable
  title="This alert will auto-dismiss"
  message="This alert will automatically disappear after 5 seconds."
  onClose={() => console.log('Alert dismissed')}
/>`,
    },

    { heading: 'API' },
    {
      api: [
        { name: 'title', options: 'string', description: "Sets the alert's title." },
        { name: 'message', options: 'string', description: "Sets the alert's message." },
        {
          name: 'type',
          options: '"success" | "warning" | "danger" | "info"',
          default: 'info',
          description: 'The kind of alert.',
        },
        { name: 'dismissable', options: 'boolean', description: 'Lets the user dismiss the alert.' },
        {
          name: 'autoDismiss',
          options: 'boolean',
          description: 'When set, the alert dismisses itself after 5 seconds.',
        },
        { name: 'onClose', options: 'void', description: 'Called when the close button is pressed.' },
        { name: 'all View props', description: "The alert's outer element accepts every prop of View." },
      ],
    },
  ],
};
