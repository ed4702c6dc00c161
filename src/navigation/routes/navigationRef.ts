import { createNavigationContainerRef, type ParamListBase } from "@react-navigation/native";

/** The root navigation container, for whatever has no screen of its own: links, pushes, forms that close. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
