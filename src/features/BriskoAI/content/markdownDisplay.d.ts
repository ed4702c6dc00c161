export {};

/** What the library offers and its own types leave out. */
declare module "react-native-markdown-display" {
	export const styles: Record<string, object>;
	export function removeTextStyleProps(style: object | undefined): object;
}
