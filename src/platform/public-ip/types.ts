export interface PublicIp {
  /** The address from which the internet sees this device. */
  lookUp(): Promise<string>;
}
