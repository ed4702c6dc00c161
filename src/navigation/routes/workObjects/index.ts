export * from "./kinds";
export * from "./tabScreens";
export {
	useTovelNavigation,
	type WorkObjectKind,
	type WorkObjectParams,
} from "./tovelNavigation";
