import { randomUUID } from "node:crypto";
import { Page, Refusal } from "../../core/errors";
import type { Context, Domain } from "../../core/types";
import { accountOf } from "./account";

const links = new Map<string, Context>();

/** A page of the card processor's. */
export function newOnboarding(context: Context) {
	const token = randomUUID();
	links.set(token, context);
	const page = `http://${context.headers.host}/api/payments_onboarding/${token}`;
	return { url: page, returnUrl: `${page}/return`, refreshUrl: `${page}/refresh` };
}

const contextBehind = (token = "") => {
	const context = links.get(token);
	if (!context) throw new Refusal(404, { errors: { system: "The link has expired" } });
	return context;
};

export const rest: Domain["rest"] = {
	/** The buttons tell the app's frame where they lead, since a browser tells it nothing. */
	"GET /payments_onboarding/:token": ({ params }) => {
		contextBehind(params.token);
		const page = `<!doctype html><meta name="viewport" content="width=device-width"><title>Tell us about your business</title>
<style>body{font:17px system-ui;margin:24px;color:#1a2b22}button{display:block;width:100%;min-height:52px;margin:12px 0;font:inherit;border-radius:8px;border:1px solid #8a968f;background:#fff}</style>
<h1>Verify your business</h1><p>Stands in for the card processor's own pages.</p>
<button id="done">Agree and submit</button><button id="later">Save and finish later</button><button id="expired">Let this link expire</button>
<script>const go=(where)=>parent.postMessage({opens:location.href+where},"*");
done.onclick=()=>fetch(location.pathname+"/submit",{method:"POST"}).then((answer)=>answer.ok&&go("/return?from=done"));
later.onclick=()=>go("/return");expired.onclick=()=>go("/refresh")</script>`;
		return new Page(page);
	},
	"POST /payments_onboarding/:token/submit": ({ params }) => {
		const { db } = contextBehind(params.token);
		db.update(accountOf({ db }), {
			termsAcceptedAt: Date.now(),
			chargesEnabled: true,
			connectedAccountOriginPlatform: "brisko_mobile",
		});
		return {};
	},
};
