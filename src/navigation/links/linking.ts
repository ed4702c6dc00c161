import type { LinkingOptions, ParamListBase } from "@react-navigation/native";

/** Only a browser has addresses; a link to a phone goes through the checks of its own. */
export const linking: LinkingOptions<ParamListBase> | undefined = undefined;
