import type { LinkingOptions, ParamListBase } from "@react-navigation/native";

/** Only browsers have addresses. Links on phones are handled by `useDeepLinkSetup`. */
export const linking: LinkingOptions<ParamListBase> | undefined = undefined;
