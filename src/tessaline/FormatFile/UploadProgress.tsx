import { useEffect, useRef } from "react";
import { Animated, View } from "react-native";
import { useStyles } from "./styles";
import { type ParsedFile, StatusCode } from "./types";

interface Props {
	file: ParsedFile;
	onUploadComplete: () => void;
}

/** Sent files show at most this progress until the service has answered. */
const mostBeforeAnswer = 0.9;
const duration = 500;

export function UploadProgress({ file: { progress, status }, onUploadComplete }: Props) {
	const styles = useStyles();
	const shown = useRef(new Animated.Value(0)).current;
	const isComplete = status === StatusCode.Completed;
	const toValue = isComplete ? progress : Math.min(progress, mostBeforeAnswer);

	useEffect(() => {
		Animated.timing(shown, { toValue, duration, useNativeDriver: false }).start(
			({ finished }) => finished && isComplete && onUploadComplete(),
		);
	}, [shown, toValue, isComplete, onUploadComplete]);

	const width = shown.interpolate({ inputRange: [0, 1], outputRange: ["0%", "100%"] });
	return (
		<View testID="format-file-progress-bar" style={styles.track}>
			<Animated.View testID="format-file-inner-progress-bar" style={[styles.fill, { width }]} />
		</View>
	);
}
