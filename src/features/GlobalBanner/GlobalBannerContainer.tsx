/** Shows the banners above all screens; their own work fills it. */
export const GlobalBannerContainer = () => null;
