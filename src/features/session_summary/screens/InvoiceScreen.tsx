import { useLeave } from '@/app/routes/useLeave';
import { InvoiceContainer } from '@/features/start_session/components/invoice/InvoiceContainer';

const InvoiceScreen = () => <InvoiceContainer onSaved={useLeave()} />;
export default InvoiceScreen;
