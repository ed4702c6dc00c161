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
		const tools: [ToolConfiguration["definition"], ToolConfiguration["handler"]["current"]][] = [
			[
				createFormForWorkObjectDefinition(names),
				createFormForWorkObjectToolHandler(formManager, dependencies),
			],
			[fillFormFieldDefinition, fillFormFieldToolHandler(formManager)],
			[clearFormFieldDefinition, clearFormFieldToolHandler(formManager)],
			[disposeFormDefinition, disposeFormToolHandler(formManager)],
			[submitFormDefinition, submitFormToolHandler(formManager, dependencies)],
		];
		return tools.flatMap(
			([definition, current]) => toolManager.addTool({ definition, handler: { current } }) ?? [],
		);
	}
}
