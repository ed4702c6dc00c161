import Animated from "react-native-web/dist/exports/Animated";
import FlatList from "react-native-web/dist/vendor/react-native/Animated/components/AnimatedFlatList";

export default { ...Animated, FlatList };
