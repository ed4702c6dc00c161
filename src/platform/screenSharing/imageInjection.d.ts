// biome-ignore lint/suspicious/noReactNativeDeepImports: it has no types of its own
declare module "react-native/Libraries/Image/ImageInjection" {
	import type { ComponentType } from "react";
	import type { ImageProps } from "react-native";

	/** Only works if called before `Image` is first used. */
	export function unstable_setImageComponentDecorator(
		decorate: (image: ComponentType<ImageProps>) => ComponentType<ImageProps>,
	): void;
}
