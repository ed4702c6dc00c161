import { Animated, FlatList } from "react-native";

// The tab bar needs the animated list, which the browser build leaves out of the initial bundle.
Object.assign(Animated, { FlatList: Animated.createAnimatedComponent(FlatList) });
