/** Each mode's form has some of these values. Prices are as typed, in the unit that the form shows. */
export interface SmartChargingFormValues {
  postcode?: string | null;
  location?: string;
  target_departure_time?: Date;
  with_target_charge?: boolean;
  start_time?: Date;
  end_time?: Date;
  off_peak_start_time?: Date;
  off_peak_end_time?: Date;
  with_track_cost?: boolean;
  first_window_price?: number | string;
  second_window_price?: number | string;
  with_solar?: boolean;
  use_all_generated_solar?: boolean;
  max_current_from_grid_a?: string;
  solar_stable_time_sec?: string;
  dynamic_octopus_rates_integration_id?: string;
  off_peak_rates_integration_id?: string;
}

/** The prices of a kWh outside the schedule and inside it, in the currency's major unit. */
export type WindowPrices = readonly [number, number];

/** The least and the most that is to be charged, in kWh. */
export type TargetRange = readonly [number, number];
