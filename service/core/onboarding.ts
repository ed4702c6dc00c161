import { randomUUID } from "node:crypto";
import { HttpError } from "./errors";
import { HtmlPage } from "./fileResponse";
import type { Context, Domain } from "./types";

/** The buttons send their target to the app's frame, since browsers don't tell it where a page navigates. */
const PAGE = `<!doctype html><meta name="viewport" content="width=device-width"><title>Verify your business</title>
<style>body{background:#fff;font:17px system-ui;margin:24px;color:#1a2b22}button{display:block;width:100%;min-height:52px;margin:12px 0;font:inherit;border-radius:8px;border:1px solid #8a968f;background:#fff}</style>
<h1>Verify your business</h1><p>Stands in for the card processor's own pages.</p>
<button id="done">Agree and submit</button><button id="later">Save and finish later</button><button id="expired">Let this link expire</button>
<script>const go=(where)=>parent.postMessage({opens:location.href+where},"*");
done.onclick=()=>fetch(location.pathname+"/submit",{method:"POST"}).then((answer)=>answer.ok&&go("/return?from=done"));
later.onclick=()=>go("/return");expired.onclick=()=>go("/refresh")</script>`;

/**
 * The card processor's page under `path`, where a business enters its details. `submit` is called when it is
 * sent.
 */
export function createOnboarding(path: string, submit: (context: Context) => void) {
	/** Who has opened the page, by the token in its address. */
	const contexts = new Map<string, Context>();
	const contextOfLink = (token = "") => {
		const context = contexts.get(token);
		if (!context) throw new HttpError(404, { errors: { system: "The link has expired" } });
		return context;
	};
	const rest: Domain["rest"] = {
		[`GET /${path}/:token`]: ({ params }) => {
			contextOfLink(params.token);
			return new HtmlPage(PAGE);
		},
		[`POST /${path}/:token/submit`]: ({ params }) => {
			submit(contextOfLink(params.token));
			return {};
		},
	};
	return {
		rest,
		/** The page's addresses for one business. */
		newOnboarding(context: Context) {
			const token = randomUUID();
			contexts.set(token, context);
			const url = `http://${context.headers.host}/api/${path}/${token}`;
			return { url, returnUrl: `${url}/return`, refreshUrl: `${url}/refresh` };
		},
	};
}
