import { useEffect, useRef } from "react";
import { Animated, View } from "react-native";
import { useStyles } from "./styles";
import { type ParsedFile, StatusCode } from "./types";

interface UploadProgressProps {
	file: ParsedFile;
	onUploadComplete: () => void;
}

/** Sent files show at most this progress until the service has answered. */
const MAX_PROGRESS_BEFORE_RESPONSE = 0.9;
const ANIMATION_MS = 500;

export function UploadProgress({
	file: { progress, status },
	onUploadComplete,
}: UploadProgressProps) {
	const styles = useStyles();
	const animatedProgress = useRef(new Animated.Value(0)).current;
	const isComplete = status === StatusCode.Completed;
	const toValue = isComplete ? progress : Math.min(progress, MAX_PROGRESS_BEFORE_RESPONSE);

	useEffect(() => {
		Animated.timing(animatedProgress, {
			toValue,
			duration: ANIMATION_MS,
			useNativeDriver: false,
		}).start(({ finished }) => {
			if (finished && isComplete) onUploadComplete();
		});
	}, [animatedProgress, toValue, isComplete, onUploadComplete]);

	const width = animatedProgress.interpolate({ inputRange: [0, 1], outputRange: ["0%", "100%"] });
	return (
		<View testID="format-file-progress-bar" style={styles.progressTrack}>
			<Animated.View
				testID="format-file-inner-progress-bar"
				style={[styles.progressFill, { width }]}
			/>
		</View>
	);
}
