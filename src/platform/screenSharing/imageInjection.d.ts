// biome-ignore lint/suspicious/noReactNativeDeepImports: it has no types of its own
declare module "react-native/Libraries/Image/ImageInjection" {
	import type { ComponentType } from "react";
	import type { ImageProps } from "react-native";

	/** Holds for `Image` if it is called before somebody has used that. */
	export function unstable_setImageComponentDecorator(
		decorate: (image: ComponentType<ImageProps>) => ComponentType<ImageProps>,
	): void;
}
