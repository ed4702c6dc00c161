import { type ImageProps, StyleSheet } from "react-native";
// biome-ignore lint/suspicious/noReactNativeDeepImports: the one place that every picture passes
import { unstable_setImageComponentDecorator } from "react-native/Libraries/Image/ImageInjection";
import { useHidingView } from "./hidingView";

/** The app's own pictures have a number as source. All others may show people, their homes or papers. */
const isOwnPicture = ({ source }: ImageProps) => typeof source === "number";

/**
 * Hides pictures from support agents, wherever the app draws them. This has to run before the first picture is
 * drawn.
 */
unstable_setImageComponentDecorator(
	(Image) =>
		function Picture(props: ImageProps) {
			const HidingView = useHidingView();
			if (!HidingView || isOwnPicture(props)) return <Image {...props} />;
			return (
				<HidingView style={props.style}>
					<Image {...props} style={StyleSheet.absoluteFill} />
				</HidingView>
			);
		},
);
