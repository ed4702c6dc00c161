export {
	createFormEditModeContext,
	FormEditModeProvider,
	useFormEditMode,
	useFormEditModeContext,
} from "./FormEditModeProvider";
export { IsTabSelectedContext } from "./IsTabSelectedContext";
export { LazyStartupProvider, useLazyStartup } from "./LazyStartupProvider";
export { createTovelContext, TovelProvider, useTovel } from "./TovelProvider";
