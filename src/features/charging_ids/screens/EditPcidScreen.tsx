export { EditPcidContainer as default } from '../components/plug_and_charge/EditPcidContainer';
