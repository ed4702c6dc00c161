/** What the start needs of the "expo" package, in browsers only. The first one teaches the page to load scripts. */
import "expo/src/Expo.fx";

export { default as registerRootComponent } from "expo/src/launch/registerRootComponent";
