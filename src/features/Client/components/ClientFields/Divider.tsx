import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

/** The band between two cards of a form, also where the form lies on white. */
export const Divider = () => <View style={useStyles().strip} />;

const useStyles = buildThemedStyles((tokens) => ({
	strip: { height: tokens["space-small"], backgroundColor: tokens["color-surface--background"] },
}));
