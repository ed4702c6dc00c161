import type { ToolConfiguration, ToolManager } from "../tools/ToolManager";
import type { FormManager } from "./FormManager";
import {
	clearFormFieldDefinition,
	createFormForWorkObjectDefinition,
	disposeFormDefinition,
	fillFormFieldDefinition,
	submitFormDefinition,
} from "./toolDefinitions";
import {
	clearFormFieldToolHandler,
	createFormForWorkObjectToolHandler,
	disposeFormToolHandler,
	fillFormFieldToolHandler,
	type SubmitDependencies,
	submitFormToolHandler,
} from "./toolHandlers";

/** Registers the tools with which the model creates records by voice. */
export class FormToolsRegistry {
	constructor(
		private readonly formManager: FormManager,
		private readonly toolManager: ToolManager,
	) {}

	/** Registers the tools that the user may use. Returns a function for each that removes it. */
	registerFormTools(dependencies: SubmitDependencies): (() => void)[] {
		const { formManager, toolManager } = this;
		if (!formManager.hasAvailableForms()) return [];
		const names = formManager.availableForms.map(({ name }) => name);
		const tools: ToolConfiguration[] = [
			{
				definition: createFormForWorkObjectDefinition(names),
				handler: { current: createFormForWorkObjectToolHandler(formManager, dependencies) },
			},
			{
				definition: fillFormFieldDefinition,
				handler: { current: fillFormFieldToolHandler(formManager) },
			},
			{
				definition: clearFormFieldDefinition,
				handler: { current: clearFormFieldToolHandler(formManager) },
			},
			{
				definition: disposeFormDefinition,
				handler: { current: disposeFormToolHandler(formManager) },
			},
			{
				definition: submitFormDefinition,
				handler: { current: submitFormToolHandler(formManager, dependencies) },
			},
		];
		// A tool that the user may not use isn't added.
		return tools.flatMap((tool) => toolManager.addTool(tool) ?? []);
	}
}
