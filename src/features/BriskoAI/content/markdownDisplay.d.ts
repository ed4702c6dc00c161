export {};

/** Exports that the library's own types lack. */
declare module "react-native-markdown-display" {
	export const styles: Record<string, object>;
	export function removeTextStyleProps(style: object | undefined): object;
}
