import { TOOL_NAMES } from "../tools/catalogue";
import type { FormDefinition, FormDependencies } from "./definition";
import { LiveForm } from "./LiveForm";

interface Config {
	availableForms: readonly FormDefinition[];
	uuidGenerator: () => string;
	dependencies: FormDependencies;
}

/** The forms of one conversation. Each creates a record by voice. */
export class FormManager {
	private readonly openForms = new Map<string, LiveForm>();
	/** The ids of closed forms: they must never lead to another form. */
	private readonly closedFormIds = new Set<string>();

	constructor(private readonly config: Config) {}

	get availableForms(): readonly FormDefinition[] {
		return this.config.availableForms;
	}
	hasAvailableForms = (): boolean => this.availableForms.length > 0;
	areFormsActive = (): boolean => this.openForms.size > 0;

	async buildForm(formName: string): Promise<{ formId: string; form: LiveForm }> {
		const definition = this.availableForms.find(({ name }) => name === formName);
		if (!definition) throw new Error(`There is no form type "${formName}" for this user`);
		const { uuidGenerator, dependencies } = this.config;
		const form = new LiveForm(definition, dependencies);
		const formId = uuidGenerator();
		this.openForms.set(formId, form);
		await form.initialize();
		return { formId, form };
	}

	getForm(formId: string): LiveForm {
		const form = this.openForms.get(formId);
		if (form) return form;
		throw new Error(
			this.closedFormIds.has(formId)
				? `Form ${formId} has ended: its record was created, or the user cancelled it. Create a new form for another record, and use ${TOOL_NAMES.DELEGATE_TOOL_NAME} to change this one.`
				: `There is no form with the id ${formId}`,
		);
	}

	/** The model sometimes makes up a form id. If only one form is open, it must mean that one. */
	getFormWithFallback(formId: string): LiveForm {
		const isMadeUpId = !this.openForms.has(formId) && !this.closedFormIds.has(formId);
		const [firstForm] = this.openForms.values();
		if (isMadeUpId && firstForm && this.openForms.size === 1) return firstForm;
		return this.getForm(formId);
	}

	disposeForm(formId: string): { wasDisposed: boolean } {
		const wasDisposed = this.openForms.delete(formId);
		if (wasDisposed) this.closedFormIds.add(formId);
		return { wasDisposed };
	}
}
