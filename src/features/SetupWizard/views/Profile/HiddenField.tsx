// biome-ignore lint/style/noRestrictedImports: an invisible field needs no component of the design system
import { StyleSheet, TextInput } from "react-native";

/** Between name and number, it keeps iOS from taking the two for a new login. */
export const HiddenField = () => (
	<TextInput
		testID="HiddenField"
		secureTextEntry
		editable={false}
		value=""
		pointerEvents="none"
		accessible={false}
		accessibilityElementsHidden
		importantForAccessibility="no-hide-descendants"
		style={styles.hidden}
	/>
);

const styles = StyleSheet.create({ hidden: { width: 0, height: 0 } });
