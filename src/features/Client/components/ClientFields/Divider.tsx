import { View } from "react-native";
import { buildThemedStyles } from "@/tessaline";

/** The gap between two cards of a form. */
export const Divider = () => <View style={useStyles().strip} />;

const useStyles = buildThemedStyles((tokens) => ({ strip: { height: tokens["space-small"] } }));
