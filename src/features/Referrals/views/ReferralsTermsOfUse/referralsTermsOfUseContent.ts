/** Sample terms: replace them with the program's own. */
export const referralsTermsOfUseContent = `
<p><b>Who can take part.</b> Everybody with a Brisko account can hand out the code that the app shows. Only the owner of an account can redeem somebody else's.</p>
<p><b>What counts as a referral.</b> A business that is new to Brisko signs up, redeems your code and pays for its first month. Your own code, and those of people in your own business, don't count.</p>
<p><b>The reward.</b> The app shows what you get at the time you share your code. You both receive it within 30 days of the first payment. It can't be exchanged for cash, sold or passed on.</p>
<p><b>Fair play.</b> Share your code with people you know. Don't advertise it, post it on coupon sites or send it to people who haven't asked. We may take back rewards that were earned against these terms.</p>
<p><b>Changes.</b> We may change or end the program. Referrals that were complete by then are still rewarded.</p>
`;
