/*
 * Describes four voice tools whose work the service's agent does, each as a function that builds a
 * definition for the model plus a preamble for the agent. The descriptions are written for the
 * model: they say when to call a tool and, for three of them, which other tool to use instead.
 * Only the general delegate depends on the user's capabilities, which add lines about forms and
 * tools that this user lacks. The confirming tool belongs with it: it repeats the words of a task
 * that was delegated before. useDelegateTools calls the builders and registers the results.
 */
import type { Capabilities } from "../tools/capabilities";
import { FORM_NAMES, TOOL_NAMES } from "../tools/catalogue";
import type { ToolDefinition } from "../tools/ToolManager";

/** A tool whose work is done by the service's agent. */
export interface DelegateConfiguration {
	/**
	 * Registered through useTool. Its texts steer the model's choice, so changing a sentence here
	 * changes behaviour although no logic is touched.
	 */
	definition: ToolDefinition;
	/** Context for the agent, in addition to the task. */
	taskPreamble: string;
}

/**
 * The short aliases are put into the descriptions below, so that the tool names the model reads
 * there come from the same catalogue as the definitions. A name typed by hand would go stale when
 * the catalogue changes.
 */
const {
	CREATE_FORM_FOR_WORK_OBJECT_TOOL_NAME: CREATE_FORM,
	FILL_FORM_FIELD_TOOL_NAME: FILL_FORM,
	SUBMIT_FORM_FOR_WORK_OBJECT_TOOL_NAME: SUBMIT_FORM,
	NAVIGATE_TO_VIEW_TOOL_NAME: TO_VIEW,
	NAVIGATE_TO_RECORD_TOOL_NAME: TO_RECORD,
	GET_PRODUCT_USAGE_TOOL_NAME: PRODUCT_USAGE,
	GET_BUSINESS_ADVICE_TOOL_NAME: BUSINESS_ADVICE,
	DELEGATE_TOOL_NAME: DELEGATE,
} = TOOL_NAMES;

/** For both tools that answer a question. */
const ANSWER_FROM_RESPONSE = [
	"It is CRITICAL not to answer before this tool responds: formulate the answer from its response.",
	'After calling this tool, say "I am looking up the answer to your question..." and paraphrase the question.',
];

/**
 * Builds a schema with a single required string. For the name "question" it gives properties {
 * question: { type: "string", ... } } and required ["question"], so the two can't drift apart.
 * Without "as const" the type would widen to string and no longer be the literal "object".
 */
const buildTextParameter = (name: string, description: string) => ({
	type: "object" as const,
	properties: { [name]: { type: "string", description } },
	required: [name],
});

/**
 * Gives the model one line on the forms that this user can't create, so that it neither tries them
 * through the delegate nor sends the user elsewhere to do it.
 */
function describeUnavailableForms({ availableFormTypes }: Capabilities): string {
	// Starts from all forms and keeps those missing from the user's list. The first "Create" is
	// then cut from each name, so that jobCreate reads as "job" in the sentence.
	const names = Object.values(FORM_NAMES)
		.filter((form) => !availableFormTypes.includes(form))
		.map((form) => form.replace("Create", ""));
	// With every form available there is nothing to forbid. The empty string still takes its place
	// in the joined description, where it leaves a blank line.
	if (!names.length) return "";
	// Two missing forms read as "job or quote" here, while the same names are listed as "job,
	// quote" in the middle of the sentence.
	const joinedNames = names.join(" or ");
	return `- The user CANNOT create a ${joinedNames} AT ALL; do NOT call this tool for creating a ${names.join(", ")}. Do NOT tell them they can create a ${joinedNames} themselves or in the Brisko app, or elsewhere. This user CANNOT create a ${joinedNames}.`;
}

/**
 * The counterpart for tools. It also closes the detour: what a tool may not do for this user must
 * not be tried through the delegate either.
 */
function describeUnavailableTools({ availableTools }: Capabilities): string {
	// Compares the whole catalogue with the user's tools, so a tool added to TOOL_NAMES is
	// reported as forbidden until the capabilities include it.
	const names = Object.values(TOOL_NAMES).filter((tool) => !availableTools.includes(tool));
	if (!names.length) return "";
	return `- The user does not have permission to use the ${names.join(" or ")} tool(s) AT ALL; do NOT call these tools for using the ${names.join(", ")} tool. The ${DELEGATE} tool should not be used to accomplish the same thing because it will fail.`;
}

/**
 * The general tool. The description is put together at each call because its last lines depend on
 * the capabilities passed in. Both parameters are required, so the model has to decide every time
 * whether the task is about the record on the screen. That matters for "this invoice", which means
 * nothing to the agent without the ids.
 */
const delegate = (capabilities: Capabilities): DelegateConfiguration => ({
	taskPreamble: "",
	definition: {
		name: DELEGATE,
		completesConversationalDialogue: false,
		description: [
			"Delegate tasks to a colleague AI with generalized API access to Brisko and access to personal information.",
			"Ask it to look up or do things when you can't, or aren't sure what's possible. Use its response as knowledge for the next interaction with the user.",
			"If it returns a question, first obtain the information from the user if needed, then call this tool again with the answer.",
			`IMPORTANT: Do not use this tool when specialised form tools are available and applicable. For example, to create a job use ${CREATE_FORM} with the jobCreate form type.`,
			"DO NOT USE for:",
			`- Creating new work objects from what the user says, such as jobs, clients, properties, quotes and invoices: use ${CREATE_FORM}, ${FILL_FORM} and ${SUBMIT_FORM}. Only when ${CREATE_FORM} is not available may this tool be used as a fallback.`,
			"- Submitting forms: never do that through this tool.",
			`- Navigation tasks: use ${TO_VIEW} and ${TO_RECORD}.`,
			"DO USE for:",
			"- Changing a record that exists, such as moving a visit or adding a line item.",
			"- Making a record from another: a job or an invoice from a quote, a quote or a job from a request, an invoice from a job.",
			"- Retrieving information that helps with forms, such as client or property details.",
			"- Actions without a specialised form or tool, for example clocking a user in.",
			"- General operations outside structured data entry and navigation.",
			"- Looking up existing records for ids or details needed by other tools.",
			describeUnavailableForms(capabilities),
			describeUnavailableTools(capabilities),
			"When in doubt, check if there's a specific tool for the task before using this delegate.",
		].join("\n"),
		parameters: {
			type: "object",
			properties: {
				task: {
					type: "string",
					description:
						"What the user is trying to do, in natural language, with pertinent details from prior attempts, the reason for the action and what a good outcome would look like.",
					examples: [
						"Find the most recent job for this client",
						"Start a timesheet for employee <EMPLOYEE NAME>",
						"Start a timesheet for team member <TEAM MEMBER NAME>",
					],
				},
				includeScreenContext: {
					type: "boolean",
					description: [
						"Whether to include the current screen's object IDs in the delegated request.",
						"True when the task is about the record the user is viewing (an invoice, a job, a quote), false when it is general.",
						'"What is the due date on this invoice": true. "Send the quote I am looking at to the client": true. "What is the last visit I was on": false. "Clock me in": false.',
					].join("\n"),
				},
			},
			required: ["task", "includeScreenContext"],
		},
	},
});

/**
 * Second step after the general delegate has come back with a request for confirmation. The task
 * has to be repeated word for word because TaskConfirmation finds the answered request by strict
 * equality: "Move the visit" doesn't match "Move the visit to Friday". The call itself permits
 * nothing, since only the tap decides. isWithdrawn is optional, so a plain confirmation can leave
 * it out.
 */
const confirmDelegate = (): DelegateConfiguration => ({
	taskPreamble: "The user has confirmed they want to proceed with the task:",
	definition: {
		name: TOOL_NAMES.CONFIRM_DELEGATE_TOOL_NAME,
		completesConversationalDialogue: false,
		description: [
			"Confirm that the user wants to proceed with a task that was delegated to the colleague AI with generalized API access to Brisko.",
			"Call this tool if the delegate tool has requested confirmation from the user AND the user has confirmed they want to proceed with the task.",
			"The app then shows that task with a button, and only the user's tap on it counts.",
		].join("\n"),
		parameters: {
			type: "object",
			properties: {
				task: {
					type: "string",
					description: `The task being confirmed, in exactly the words with which ${DELEGATE} got it.`,
				},
				isWithdrawn: {
					type: "boolean",
					description:
						"True if the user has said no while the app shows the button: it is then removed, and nothing is done.",
				},
			},
			required: ["task"],
		},
	},
});

/**
 * Advice and product usage are easily confused, so each of the two descriptions names the other
 * tool for the questions it doesn't take. Keep them in step when the boundary moves.
 */
const businessAdvice = (): DelegateConfiguration => ({
	taskPreamble: "",
	definition: {
		name: BUSINESS_ADVICE,
		completesConversationalDialogue: false,
		description: [
			"Call this tool when the user asks business-advice questions. Do not give generic advice: call this tool.",
			"It can give business advice such as how to write a business plan, strategies for growing the business, or how to manage a team.",
			`Do not use it for product-usage questions such as "How do I convert a job into an invoice?" or "Can Brisko send messages to my clients?": use the ${PRODUCT_USAGE} tool for those.`,
			...ANSWER_FROM_RESPONSE,
		].join("\n"),
		parameters: buildTextParameter(
			"question",
			'A complete question that the user would like the answer to. Examples: "Write a business plan for the upcoming year.", "What are some strategies for growing my business?", "What sort of marketing can I do during the off season?"',
		),
	},
});

/**
 * Takes its parameter as "question", like the advice tool, whereas the two delegate tools use
 * "task". Code that reads the arguments has to cope with both names.
 */
const productUsage = (): DelegateConfiguration => ({
	taskPreamble: "",
	definition: {
		name: PRODUCT_USAGE,
		completesConversationalDialogue: false,
		description: [
			"Call this tool when the user asks how Brisko works or what it can do. Do not answer such questions from memory: call this tool.",
			`Do not use it for advice about running a business: use the ${BUSINESS_ADVICE} tool for that.`,
			...ANSWER_FROM_RESPONSE,
		].join("\n"),
		parameters: buildTextParameter(
			"question",
			'A complete question that the user would like the answer to. Examples: "How do I convert a job into an invoice?", "Can Brisko send messages to my clients?"',
		),
	},
});

/**
 * These are builders, not finished configurations: each call returns a new object, and only
 * delegate needs the capabilities.
 */
export const configs = { productUsage, businessAdvice, confirmDelegate, delegate };
