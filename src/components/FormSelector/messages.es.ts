/**
 * Spanish texts, keyed by the ids in `messages.ts`, which must match.
 */
export default { "components.FormSelector.noForms": "Tu empresa todavía no tiene formularios" };
