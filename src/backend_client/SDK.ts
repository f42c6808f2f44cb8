/*
 * Gives the backend client its typed surface. Each class takes its methods from one table in
 * `areas`, and each accessor of `SDK` binds such a class to the client itself. A call then runs
 * from the accessor to the generated method, which builds a `Request` from the table's row and the
 * argument and sends it through the same client. Requests are therefore changed in the tables; a
 * new area needs a class and an accessor here.
 */
import { areas } from './endpoints/areas';
import { resourceOf } from './Resource';
import { SDKBase } from './SDKBase';

/**
 * Naming the generated class gives the accessors below a return type, and callers a type to refer
 * to an area by.
 */
export class BootstrapResource extends resourceOf(areas.bootstrap) {}
export class UpgradeResource extends resourceOf(areas.upgrade) {}
export class RegistrationResource extends resourceOf(areas.registration) {}
export class DevicesResource extends resourceOf(areas.devices) {}
export class CountriesResource extends resourceOf(areas.countries) {}
export class SettingsResource extends resourceOf(areas.settings) {}
/**
 * Not to be confused with `PaymentResource` below, which is built from a table of its own.
 */
export class PaymentsResource extends resourceOf(areas.payments) {}
export class SubscriptionsResource extends resourceOf(areas.subscriptions) {}
export class CertificateResource extends resourceOf(areas.certificate) {}
export class CertificatePCIDResource extends resourceOf(areas.certificatePCID) {}
export class ProfileResource extends resourceOf(areas.profile) {}
export class PaymentResource extends resourceOf(areas.payment) {}
export class OfflineResource extends resourceOf(areas.offline) {}
export class PartnersResource extends resourceOf(areas.partners) {}
export class InvoicesResource extends resourceOf(areas.invoices) {}
export class RfidResource extends resourceOf(areas.rfid) {}
export class SessionsResource extends resourceOf(areas.sessions) {}
export class VouchersResource extends resourceOf(areas.vouchers) {}
export class LocationsResource extends resourceOf(areas.locations) {}
export class CacheResource extends resourceOf(areas.cache) {}
export class CurrenciesResource extends resourceOf(areas.currencies) {}
export class EmbeddedWebAppsResource extends resourceOf(areas.embeddedWebApps) {}
export class ReservationsResource extends resourceOf(areas.reservations) {}
export class TopUpsResource extends resourceOf(areas.topUps) {}
export class ContentResource extends resourceOf(areas.content) {}
export class TermsResource extends resourceOf(areas.terms) {}
export class EvsesResource extends resourceOf(areas.evses) {}
export class PersonalResource extends resourceOf(areas.personal) {}
export class FirmwareUpdatesResource extends resourceOf(areas.firmwareUpdates) {}
export class TimezonesResource extends resourceOf(areas.timezones) {}
export class TariffsResource extends resourceOf(areas.tariffs) {}
export class BleInstallerResource extends resourceOf(areas.bleInstaller) {}

/** The operator backend's API: each accessor hands out one area, whose methods are its requests. */
export class SDK extends SDKBase {
  /**
   * A new resource is made on each call. It holds nothing but the client, so there is no state to
   * lose and no need to keep one.
   */
  bootstrap(): BootstrapResource {
    return new BootstrapResource(this);
  }

  /**
   * For example, `upgrade().createUpgradeCheck({ payload })` passes `payload` on as the request's
   * data; other members of the argument fill the path or the query where the table's row names
   * them.
   */
  upgrade(): UpgradeResource {
    return new UpgradeResource(this);
  }

  registration(): RegistrationResource {
    return new RegistrationResource(this);
  }

  devices(): DevicesResource {
    return new DevicesResource(this);
  }

  countries(): CountriesResource {
    return new CountriesResource(this);
  }

  settings(): SettingsResource {
    return new SettingsResource(this);
  }

  payments(): PaymentsResource {
    return new PaymentsResource(this);
  }

  subscriptions(): SubscriptionsResource {
    return new SubscriptionsResource(this);
  }

  certificate(): CertificateResource {
    return new CertificateResource(this);
  }

  certificatePCID(): CertificatePCIDResource {
    return new CertificatePCIDResource(this);
  }

  profile(): ProfileResource {
    return new ProfileResource(this);
  }

  payment(): PaymentResource {
    return new PaymentResource(this);
  }

  offline(): OfflineResource {
    return new OfflineResource(this);
  }

  partners(): PartnersResource {
    return new PartnersResource(this);
  }

  invoices(): InvoicesResource {
    return new InvoicesResource(this);
  }

  rfid(): RfidResource {
    return new RfidResource(this);
  }

  /**
   * `getProfileSessionHistory()` can be called without an argument and is then built from an empty
   * object. Where a row marks its argument as required, the promise rejects with a `TypeError`
   * before anything is sent.
   */
  sessions(): SessionsResource {
    return new SessionsResource(this);
  }

  vouchers(): VouchersResource {
    return new VouchersResource(this);
  }

  locations(): LocationsResource {
    return new LocationsResource(this);
  }

  cache(): CacheResource {
    return new CacheResource(this);
  }

  currencies(): CurrenciesResource {
    return new CurrenciesResource(this);
  }

  embeddedWebApps(): EmbeddedWebAppsResource {
    return new EmbeddedWebAppsResource(this);
  }

  reservations(): ReservationsResource {
    return new ReservationsResource(this);
  }

  /**
   * Methods reach the client through `this.api`, so call them on the resource, as in
   * `topUps().deleteTopUpAutoTopUp({})`. One taken off its resource has no client to send with.
   */
  topUps(): TopUpsResource {
    return new TopUpsResource(this);
  }

  content(): ContentResource {
    return new ContentResource(this);
  }

  terms(): TermsResource {
    return new TermsResource(this);
  }

  evses(): EvsesResource {
    return new EvsesResource(this);
  }

  personal(): PersonalResource {
    return new PersonalResource(this);
  }

  firmwareUpdates(): FirmwareUpdatesResource {
    return new FirmwareUpdatesResource(this);
  }

  timezones(): TimezonesResource {
    return new TimezonesResource(this);
  }

  tariffs(): TariffsResource {
    return new TariffsResource(this);
  }

  bleInstaller(): BleInstallerResource {
    return new BleInstallerResource(this);
  }
}
