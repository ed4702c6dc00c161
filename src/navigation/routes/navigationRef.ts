import { createNavigationContainerRef, type ParamListBase } from "@react-navigation/native";

/** The root navigation container, for code outside of screens: links, push messages, closing forms. */
export const navigationRef = createNavigationContainerRef<ParamListBase>();
