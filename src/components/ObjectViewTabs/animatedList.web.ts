import { Animated, FlatList } from "react-native";

// The browser build leaves the animated list out of the first screen's script; the tab bar draws with it.
Object.assign(Animated, { FlatList: Animated.createAnimatedComponent(FlatList) });
