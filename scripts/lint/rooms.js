/** A feature may show the `components/` of the features before it. */
const FEATURE_ORDER = [
  'operator_country',
  'embedded_web_apps',
  'auth',
  'payments',
  'tariffs',
  'locations',
  'subscriptions',
  'active_session',
  'start_session',
  'session_summary',
  'map',
  'charging_ids',
  'charger_configuration',
  'home_charging',
  'electricity_tax_reimbursement',
  'account',
];

const GROUND = ['ports', 'client', 'basics', 'wiring'];
const DATA = [...GROUND, 'formatting', 'data'];
const SERVICES = [...DATA, 'design system', 'error boundary', 'services'];
const VIEWS = [...SERVICES, 'shared', 'components'];

/**
 * The rooms of `src`: their folders, and the rooms that their files may import. The first room whose folder holds a
 * file is its room; `*` stands for a feature.
 */
const ROOMS = [
  { name: 'ports', folders: ['platform'], imports: [] },
  { name: 'client', folders: ['backend_client'], imports: [] },
  {
    name: 'basics',
    folders: ['app/brand', 'app/localisation', 'app/state', 'app/storage', 'translations'],
    imports: GROUND,
  },
  { name: 'wiring', folders: ['app/backend', 'app/cache', 'app/routes', 'app/upgrade'], imports: GROUND },
  { name: 'formatting', folders: ['shared/formatting'], imports: GROUND },
  { name: 'design system', folders: ['design_system'], imports: ['ports', 'basics'] },
  { name: 'error boundary', folders: ['app/error_boundary'], imports: [...GROUND, 'design system'] },
  { name: 'data', folders: ['features/*/data', 'app/first_reads'], imports: DATA },
  { name: 'services', folders: ['app/developer_server', 'app/push_notifications'], imports: SERVICES },
  { name: 'shared', folders: ['shared'], imports: SERVICES },
  { name: 'components', folders: ['features/*/components'], imports: VIEWS },
  { name: 'screens', folders: ['features/*/screens'], imports: VIEWS },
  { name: 'navigation', folders: ['navigation'], imports: [...VIEWS, 'screens'] },
  { name: 'store', folders: ['app/store', 'app/realtime'], imports: SERVICES },
  { name: 'start-up', folders: ['app/start_up'], imports: [...VIEWS, 'navigation', 'store'] },
];

module.exports = { FEATURE_ORDER, ROOMS };
