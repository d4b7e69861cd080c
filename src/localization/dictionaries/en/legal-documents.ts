export const licenceDescription =
  'Quelmar is run by a licensed betting operator. The name of the company, the number of its licence, the authority that issued it and the registered and postal addresses are stated in the licence. It opens from the list of documents on the screens "About the company" and "Popular questions".';

export const responsibleGambling = (brand: string) => `<h3>Responsible gambling</h3>
<p>${brand} is for adults only. Betting is entertainment, not a way to earn money or to pay debts.</p>
<ul>
<li>Before you start, decide how much you can afford to lose, and stop when it is gone.</li>
<li>Do not try to win lost money back.</li>
<li>Take breaks, and do not bet when you are tired, upset or have been drinking.</li>
<li>Keep your password and your access code away from children.</li>
</ul>
<p>If betting is no longer fun, ask support to close your account. Free and confidential help:
<a href="https://www.gamblingtherapy.org" target="_blank" rel="noopener">Gambling Therapy</a>.</p>`;

export const privacyPolicy = (brand: string) => `<h4>1. What ${brand} stores</h4>
<ul>
<li>What you tell us:
<ul>
<li>your name, phone number and e-mail address;</li>
<li>the document number that you give for verification.</li>
</ul>
</li>
<li>What you do in the app: bets, deposits, withdrawals and settings.</li>
</ul>
<h4>2. What it is used for</h4>
<p>To run your account, settle bets, pay out winnings, answer your questions and comply with the law.</p>
<h4>3. Who receives it</h4>
<p>Payment and game providers receive the data that their services need, authorities what the law demands.</p>
<h4>4. Your rights</h4>
<p>Support will show, correct or delete your data on request. What the law obliges us to keep is deleted
when its term ends.</p>`;

export const amlPolicy = (brand: string) => `<h3>Anti-money laundering policy</h3>
<p>${brand} must not be used to hide where money comes from or to finance terrorism.</p>
<ol>
<li>Funds can be withdrawn only from a verified account.</li>
<li>Use only payment methods that belong to you.</li>
<li>Do not let other people use your account.</li>
<li>We may ask where your money comes from and hold a payment until you have answered.</li>
<li>We report suspicious payments to the authorities.</li>
</ol>`;

export const refundPolicy = (brand: string) => `<h3>Refund policy</h3>
<p>${brand} returns money by these rules:</p>
<ol>
<li>Money on your balance that is not in a bet can be withdrawn.</li>
<li>If an event is canceled, the stake is returned to your balance.</li>
<li>A settled bet is final. Until then it can be cashed out while the app offers it.</li>
<li>If money was charged twice or has not arrived, write to support and attach the receipt.</li>
<li>Money sent to incorrect details may be impossible to return.</li>
</ol>`;

export const termsAndRefunds = (brand: string) => `<h3>Terms of service</h3>
<p class="p1">By opening an account with ${brand} you accept these terms.</p>
<p class="p1">You must have reached the age from which the law of your country allows betting.</p>
<p class="p1">A bet counts from the moment the app confirms it, at the odds shown in your bet history.</p>
<p class="p1">Keep your password and your access code secret: bets made with them count as yours.</p>
<p class="p2"><br></p>
${refundPolicy(brand)}`;
