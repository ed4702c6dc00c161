import { NavigationHeader } from "@/components/NavigationHeader";

// The header with the logo would show a back button even with `withoutBackButton`.
const NoBackButton = () => null;

/** For the screens before the sign-up to the point of sale. */
export const POSLogoHeader = () => <NavigationHeader withLogoHeader leading={NoBackButton} />;
