export type Point = { latitude: number; longitude: number };

/** Each operation answers whether it could open what it was asked for. */
export type Links = {
  canOpen(url: string): Promise<boolean>;
  open(url: string): Promise<boolean>;
  /** Opens the dialler. */
  call(phoneNumber: string): Promise<boolean>;
  /** Opens the way to a point in the device's map app. */
  directions(to: Point): Promise<boolean>;
  openSettings(): Promise<boolean>;
  /** Opens the app's page in the store. */
  openStore(): Promise<boolean>;
  /** Shows a page (http, https) in a browser inside the app. */
  openBrowser(url: string): Promise<boolean>;
  closeBrowser(): void;
};
