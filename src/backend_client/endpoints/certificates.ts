/*
 * Describes the requests for contract certificates, as rows that are data only. They are split in
 * two groups: one lists, creates, issues and reissues, the other reads, changes and deletes a
 * single certificate request by its id.
 */
import type { PcIdVehicleTypeEnum } from '../enumerations';
import type { ContractCertificateRequest } from '../records/cards';
import { anything, list } from '../shapes/Shape';
import * as shapes from '../shapes/shapes';
import { endpoint, type NoMembers } from './endpoint';

/**
 * Reissuing and issuing take ids of different records. Both are plain numbers, so the name of the
 * member is all that tells them apart. Creating and issuing are marked `isOnce`, reissuing is not.
 */
export const certificate = {
  getContractCertificateRequest: endpoint<NoMembers, ContractCertificateRequest[]>(
    'GET /app/contract-certificate-request',
    list(shapes.certificateRequest),
    { wrapped: 'data' },
  ),
  createContractCertificateRequest: endpoint<
    { payload: { pcId: string; name: string; vehicleType: PcIdVehicleTypeEnum } },
    ContractCertificateRequest
  >('POST /app/contract-certificate-request', shapes.certificateRequest, { isOnce: true }),
  /** `idTag`: id of the `Emaid`. */
  createContractCertificateRequestReissueWithIdTag: endpoint<{ idTag: number }, void>(
    'POST /app/contract-certificate-request/reissue/{idTag}',
    anything,
  ),
  /** `provisioningCertificate`, here and below: id of the `ContractCertificateRequest`. */
  createContractCertificateRequestIssueWithProvisioningCertificate: endpoint<{ provisioningCertificate: number }, void>(
    'POST /app/contract-certificate-request/issue/{provisioningCertificate}',
    anything,
    { isOnce: true },
  ),
};

/**
 * Reading and changing find the record inside `data`, whereas the answer to creating one, above,
 * is the record itself. The `wrapped` flag has to match, or the shape is checked against the wrong
 * level.
 */
export const certificatePCID = {
  getContractCertificateRequestByProvisioningCertificate: endpoint<
    { provisioningCertificate: number },
    ContractCertificateRequest
  >('GET /app/contract-certificate-request/{provisioningCertificate}', shapes.certificateRequest, { wrapped: 'data' }),
  updateContractCertificateRequest: endpoint<
    { provisioningCertificate: number; payload: { name: string; vehicleType: PcIdVehicleTypeEnum } },
    ContractCertificateRequest
  >('PATCH /app/contract-certificate-request/{provisioningCertificate}', shapes.certificateRequest, {
    wrapped: 'data',
  }),
  deleteContractCertificateRequest: endpoint<{ provisioningCertificate: number }, void>(
    'DELETE /app/contract-certificate-request/{provisioningCertificate}',
    anything,
  ),
};
