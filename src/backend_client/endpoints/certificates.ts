import type { PcIdVehicleTypeEnum } from '../enumerations';
import type { ContractCertificateRequest } from '../records/cards';
import { endpoint, type NoMembers } from './endpoint';

export const certificate = {
  getContractCertificateRequest: endpoint<NoMembers, ContractCertificateRequest[]>(
    'GET /app/contract-certificate-request',
    { wrapped: 'data' },
  ),
  createContractCertificateRequest: endpoint<
    { payload: { pcId: string; name: string; vehicleType: PcIdVehicleTypeEnum } },
    ContractCertificateRequest
  >('POST /app/contract-certificate-request'),
  /** `idTag`: id of the `Emaid`. */
  createContractCertificateRequestReissueWithIdTag: endpoint<{ idTag: number }, void>(
    'POST /app/contract-certificate-request/reissue/{idTag}',
  ),
  /** `provisioningCertificate`, here and below: id of the `ContractCertificateRequest`. */
  createContractCertificateRequestIssueWithProvisioningCertificate: endpoint<{ provisioningCertificate: number }, void>(
    'POST /app/contract-certificate-request/issue/{provisioningCertificate}',
  ),
};

export const certificatePCID = {
  getContractCertificateRequestByProvisioningCertificate: endpoint<
    { provisioningCertificate: number },
    ContractCertificateRequest
  >('GET /app/contract-certificate-request/{provisioningCertificate}', { wrapped: 'data' }),
  updateContractCertificateRequest: endpoint<
    { provisioningCertificate: number; payload: { name: string; vehicleType: PcIdVehicleTypeEnum } },
    ContractCertificateRequest
  >('PATCH /app/contract-certificate-request/{provisioningCertificate}', { wrapped: 'data' }),
  deleteContractCertificateRequest: endpoint<{ provisioningCertificate: number }, void>(
    'DELETE /app/contract-certificate-request/{provisioningCertificate}',
  ),
};
