import type { MessageDescriptor } from "react-intl";

const id = "components.CustomForm.components.SignatureInput";

export const messages = {
	collectSignature: { id: `${id}.collectSignature`, defaultMessage: "Collect Signature" },
	signature: { id: `${id}.signature`, defaultMessage: "Signature" },
	clearSignature: { id: `${id}.clearSignature`, defaultMessage: "Clear signature?" },
	cancel: { id: `${id}.cancel`, defaultMessage: "Cancel" },
	clear: { id: `${id}.clear`, defaultMessage: "Clear" },
} satisfies Record<string, MessageDescriptor>;
