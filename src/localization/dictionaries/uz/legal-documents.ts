export const licenceDescription =
  "Quelmar litsenziyaga ega garov operatori tomonidan boshqariladi. Kompaniya nomi, litsenziya raqami, uni bergan organ hamda ro'yxatdan o'tgan va pochta manzillari litsenziyada ko'rsatilgan. U “Kompaniya haqida” va “Ko'p so'raladigan savollar” sahifalaridagi hujjatlar ro'yxatidan ochiladi.";

export const responsibleGambling = (brand: string) => `<h3>Mas'uliyatli o'yin</h3>
<p>${brand} faqat voyaga yetganlar uchun. Garov &mdash; pul topish yoki qarz uzish yo'li emas, ko'ngilochar o'yin.</p>
<ul>
<li>O'yinni boshlashdan oldin qancha pul yutqazishga tayyor ekaningizni belgilang va u tugaganda to'xtang.</li>
<li>Yutqazilgan pulni qaytarib olishga urinmang.</li>
<li>Tanaffus qiling, charchaganda, xafa bo'lganda yoki ichganda o'ynamang.</li>
<li>Parol va kirish kodini bolalardan saqlang.</li>
</ul>
<p>O'yin endi quvonch keltirmasa, qo'llab-quvvatlash xizmatidan akkauntni yopishni so'rang. Bepul va maxfiy yordam:
<a href="https://www.gamblingtherapy.org" target="_blank" rel="noopener">Gambling Therapy</a>.</p>`;

export const privacyPolicy = (brand: string) => `<h4>1. ${brand} nimalarni saqlaydi</h4>
<ul>
<li>Siz bizga bergan ma'lumotlar:
<ul>
<li>ismingiz, telefon raqamingiz va elektron pochtangiz;</li>
<li>verifikatsiyada ko'rsatgan hujjatingiz raqami.</li>
</ul>
</li>
<li>Ilovadagi harakatlaringiz: garovlar, to'ldirishlar, pul yechishlar va sozlamalar.</li>
</ul>
<h4>2. Ular nima uchun kerak</h4>
<p>Akkauntingizni yuritish, garovlarni hisoblash, yutuqlarni to'lash, savollaringizga javob berish va qonunga
rioya qilish uchun.</p>
<h4>3. Ularni kim oladi</h4>
<p>To'lov xizmatlari va o'yin yetkazib beruvchilar o'z ishiga kerakli ma'lumotlarni, davlat organlari esa qonun
talab qilgan ma'lumotlarni oladi.</p>
<h4>4. Sizning huquqlaringiz</h4>
<p>So'rovingizga ko'ra qo'llab-quvvatlash xizmati ma'lumotlaringizni ko'rsatadi, tuzatadi yoki o'chiradi. Qonun
bo'yicha saqlanishi shart bo'lgan ma'lumotlar muddati tugagach o'chiriladi.</p>`;

export const amlPolicy = (brand: string) => `<h3>Pul yuvishga qarshi siyosat</h3>
<p>${brand} xizmatidan pul manbasini yashirish yoki terrorizmni moliyalashtirish uchun foydalanish taqiqlanadi.</p>
<ol>
<li>Pulni faqat verifikatsiyadan o'tgan akkauntdan yechish mumkin.</li>
<li>Faqat o'zingizga tegishli to'lov usullaridan foydalaning.</li>
<li>Akkauntingizni boshqalarga bermang.</li>
<li>Biz pul qayerdan kelganini so'rashimiz va javob berguningizcha to'lovni ushlab turishimiz mumkin.</li>
<li>Shubhali to'lovlar haqida davlat organlariga xabar beramiz.</li>
</ol>`;

export const refundPolicy = (brand: string) => `<h3>Pulni qaytarish siyosati</h3>
<p>${brand} pulni quyidagi qoidalar bo'yicha qaytaradi:</p>
<ol>
<li>Balansdagi garovga tikilmagan pulni yechish mumkin.</li>
<li>Voqea bekor qilinsa, garov miqdori balansga qaytariladi.</li>
<li>Hisoblangan garov o'zgartirilmaydi. Unga qadar, ilova taklif qilib turganda, garovni sotish mumkin.</li>
<li>Pul ikki marta yechilsa yoki kelib tushmasa, qo'llab-quvvatlash xizmatiga yozing va chekni ilova qiling.</li>
<li>Noto'g'ri rekvizitlarga yuborilgan pulni qaytarish imkonsiz bo'lishi mumkin.</li>
</ol>`;

export const termsAndRefunds = (brand: string) => `<h3>Xizmat ko'rsatish shartlari</h3>
<p class="p1">${brand} akkauntini ochish bilan siz ushbu shartlarni qabul qilasiz.</p>
<p class="p1">Siz mamlakatingiz qonuni garov tikishga ruxsat beradigan yoshga yetgan bo'lishingiz kerak.</p>
<p class="p1">Garov ilova uni tasdiqlagan paytda, garovlar tarixida ko'rsatilgan koeffitsiyent bilan qabul qilinadi.</p>
<p class="p1">Parol va kirish kodini hech kimga aytmang: ular bilan tikilgan garovlar sizniki hisoblanadi.</p>
<p class="p2"><br></p>
${refundPolicy(brand)}`;
