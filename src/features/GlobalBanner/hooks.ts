/** The banners that the app itself puts above all screens; the banners' own work fills these. */

/** "Offline since …", while the phone is offline. */
export function useGlobalNetworkBanner(): void {}

/** Asks to confirm the e-mail address. */
export function useVerifyEmailBanner(): void {}

/** The service's messages to everybody. */
export function useGlobalMessagesBanner(): void {}
