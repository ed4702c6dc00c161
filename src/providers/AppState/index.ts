export {
	createFormEditModeContext,
	FormEditModeProvider,
	IsTabSelectedContext,
	useFormEditMode,
	useFormEditModeContext,
} from "./FormEditModeProvider";
export { LazyStartupProvider, useLazyStartup } from "./LazyStartupProvider";
export { createTovelContext, TovelProvider, useTovel } from "./TovelProvider";
