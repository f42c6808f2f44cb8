export { PricesPrognosisContainer as default } from '../components/prognosis/PricesPrognosisContainer';
