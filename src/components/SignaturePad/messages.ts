export const messages = {
	initial: { id: "components.SignaturePad.initial", defaultMessage: "Sign here" },
	isEmpty: {
		id: "components.SignaturePad.isEmpty",
		defaultMessage: "Signature cannot be left blank",
	},
	clear: { id: "components.SignaturePad.clear", defaultMessage: "Clear" },
	confirm: { id: "components.SignaturePad.confirm", defaultMessage: "Confirm" },
	skip: { id: "components.SignaturePad.skip", defaultMessage: "Skip" },
	job: { id: "components.SignaturePad.components.SignatureInfo.job", defaultMessage: "Job" },
	quote: { id: "components.SignaturePad.components.SignatureInfo.quote", defaultMessage: "Quote" },
	invoice: {
		id: "components.SignaturePad.components.SignatureInfo.invoice",
		defaultMessage: "Invoice",
	},
};
