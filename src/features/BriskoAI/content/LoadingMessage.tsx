import { StyleSheet, View } from "react-native";
import { Glimmer, tokens } from "@/tessaline";

/** A placeholder for the coming answer. */
export const LoadingMessage = () => (
	<View style={styles.lines} testID="LOADING_MESSAGE">
		<Glimmer />
		<Glimmer />
		<Glimmer width="66%" />
	</View>
);

const styles = StyleSheet.create({ lines: { width: "90%", gap: tokens["space-small"] } });
