/*
 * Gives help guides extra search words, so that a guide can be found by words its own text may
 * lack. Three tables map a guide's id to one string of words separated by spaces. Some ids stand
 * in two tables: `compte` in the first and second, `contact` in the second and third. Their words
 * therefore have to be joined per id; spreading the tables into one object would keep just the
 * last string and lose the others. `satisfies` refuses an id that is not a `HelpId`, while `as
 * const` keeps the exact keys and texts in the type.
 */
import type { HelpId } from './helpArticle';

/**
 * Words that people type for the subject of a guide: in French, English and Arabic, with the Darija
 * of Marrakech, accents or none, and usual misspellings. Only single words count, in any order.
 */
type Aliases = Readonly<Partial<Record<HelpId, string>>>;

/**
 * Phrases are here for their separate words: "sign out" offers "sign" and "out", and the order
 * carries no meaning. A word may serve several guides, as "rdv" does for `annuler` and `reserver`,
 * so a match narrows the choice without settling it. Before adding a common word, look for it
 * under the other ids, since it will draw those searches here too. Darija in Latin letters uses
 * digits as letters, as in "ch7al" beside "chhal"; cleaning that strips digits from a search would
 * stop such words from matching.
 */
export const SUPPORT_ALIASES = {
  deconnexion:
    'déconnecter déconnexion deconnection deconection logout log out sign out switch account خروج تبديل حساب',
  compte:
    'mot de passe password connexion connecter login sign in code accès acces compte account récupérer recuperer كلمة السر كلمة المرور الدخول حساب كود mdp sms reçois recois can’t log nsit nssit lcode lmdp mote modepasse المودباس',
  annuler:
    'نلغي الغي نبدل rdv annulation cancel cancellation annuler modifier report reporter déplacer changer date heure إلغاء الغاء تعديل',
  remboursement: 'remboursé remboursement rembourser refund argent litige arnaque استرجاع مبلغ',
  notifications:
    'notification notifications alerte alertes push sonnerie son recevoir reçois recois notify alert sound إشعار إشعارات تنبيه تنبيهات صوت notif notifs',
  revenus:
    'revenu revenus gain gains gagner argent caisse encaisser statistiques earnings income cash money till أرباح مدخول دخل صندوق chiffre affaires ca bénéfice benefice',
  candidature:
    'candidature inscription inscrire devenir professionnel pro partenaire travailler dossier documents validation become professional apply application register job work مهني تسجيل انخراط ملف وثائق العمل cherche travail emploi recrutement boulot khedma khdma',
  prix: 'tarif prix price cout coute coûte coût cher combien menage ménage ثمن سعر شحال بشحال الثمن تمن',
  reserver:
    'reserver réserver réservation booking book نحجز نحجزو كيفاش نحجز rendez vous rdv prendre حجز موعد',
  probleme:
    'problème probleme incident signaler signalement réclamation reclamation litige plainte dégât degat casse absent no-show problem report complaint damage broken مشكل مشكلة بلاغ شكاية ضرر mal bâclé bacle abîmé abime cassé voleur volé mochkil mochkila mouchkil mouchkila machakil',
  paiement:
    'paiement payer payé paye espèces especes cash carte bancaire acompte reçu recu facture payment pay paid card deposit receipt invoice دفع خلاص نخلص نقدا كاش بطاقة فاتورة وصل par cb visa virement paypal ligne online much flous flouss lflous flousi floussi lflouss khlass khlas nkhlass nkhelles nkhelless nkhalles chhal ch7al bchhal bch7al فلوس الفلوس فلوسي لفلوس',
  lieu: 'lieu adresse domicile maison salon chez où place address home where location العنوان مكان المنزل الدار صالون',
  agenda:
    'agenda calendrier planning horaire horaires disponibilité disponibilités dispo demande demandes accepter refuser calendar schedule hours availability requests مفكرة جدول أوقات توفر طلبات',
  equipe:
    'équipe equipe salarié salarie employé employe collaborateur membre inviter invitation personnel team staff employee member invite فريق موظف عضو دعوة خدامة',
  fidelite:
    'fidélité fidelite carte tampon tampons récompense recompense cliente clientes fichier historique notes loyalty card stamp reward clients وفاء بطاقة مكافأة زبائن زبناء',
} as const satisfies Aliases;

/** Joined to the phrases above and below: what people type in a hurry. */
export const EXTRA_ALIASES = {
  reserver: 'nhjez hjez hjz reservi nreservi',
  annuler: 'nlghi lghi nalghi lghit nbdl نلغي لغيت',
  probleme: 'venu venue jamais noshow show showed came jach majach جاش ماجاش يجي يحضر حضر',
  candidature: 'nwli nkhdem rejoindre join نولي نخدم معاكم انضمام انضم',
  compte: 'forgot reset reinitialiser réinitialiser oublie oublié perdu نسيت',
  agenda: 'vacances conge congé ferme fermé fermer absence pause indisponible holiday عطلة',
  securite: 'arnaque fraude escroc escroquerie scam نصب',
  contact: 'bug bugs plante crash marche fonctionne erreur bloquee bloquée error خدام خدامش',
  messages: 'video vidéo visio camera caméra فيديو',
} as const satisfies Aliases;

/**
 * Shares no id with the first table, but `messages`, `securite` and `contact` also have words in
 * the second. Ids that end in "-pro" often sit beside a guide on the same subject, with much the
 * same words: `numero-pro` and `numero-client` hold identical strings, so these words alone cannot
 * rank one above the other. Keep such pairs in step when adding a spelling. Overlap also runs
 * between subjects: "jach" leads to `retard` here and to `probleme` in the second table. A key can
 * appear once in an object literal, so further words for an id listed here belong in its existing
 * string.
 */
export const MORE_ALIASES = {
  'appel-sans-reponse':
    'appel appeler appelle repond répond reponse réponse injoignable joignable sonne decroche décroche call answer unreachable مكالمة اتصال يرد يجاوب كنعيط عيط',
  'trop-tentatives':
    'tentative tentatives trop attendre patienter limite bloqué bloque essais attempts many wait limit retry blocked محاولات محاولة انتظر بزاف',
  'langue-pro':
    'langue langues français francais arabe anglais espagnol traduire professionnel language arabic french english spanish translate لغة عربية فرنسية إنجليزية إسبانية',
  favoris:
    'favori favoris coeur cœur préféré prefere enregistrer sauvegarder retrouver favourite favorite favourites heart save saved المفضلة مفضل قلب حفظ',
  avis: 'avis note noter étoile étoiles etoile etoiles commentaire évaluer evaluer review rate rating stars comment تقييم نجوم تعليق رأي laisser donner leave',
  messages:
    'message messages messagerie discussion écrire ecrire contacter appeler téléphone telephone numéro numero chat write talk phone number رسالة رسائل محادثة الهاتف رقم نهضر photo image envoyer envoi send',
  complement:
    'complément complement supplément supplement travaux supplémentaires visite technique devis accepter extra additional work visit quote estimate إضافي إضافية أشغال زيارة تقنية',
  deplacement:
    'déplacement deplacement frais trajet transport distance travel fee fees trip transport تنقل مصاريف النقل مسافة',
  ville: 'ville villes marrakech casablanca rabat agadir fes tanger quartier zone city مدينة مراكش',
  promo:
    'promo promotion code coupon réduction reduction remise bon discount voucher offer تخفيض كود رمز قسيمة خصم',
  bloquer:
    'bloquer débloquer debloquer harcèlement harcelement insulte comportement signaler block unblock harassment abuse behaviour report حظر منع بلوك تحرش سب',
  supprimer:
    'supprimer suppression effacer fermer compte données donnees delete deletion erase remove close account data حذف مسح إغلاق الحساب بيانات désinscription desinscription désinscrire desinscrire résilier resilier unsubscribe nmsah nmsa7 msah msa7 n7yed',
  telecharger:
    'télécharger telecharger installer installation application android iphone apk store lien download install link تحميل تنزيل تثبيت أندرويد آيفون التطبيق',
  langue:
    'langue langues idioma français francais arabe anglais espagnol apparence sombre clair thème theme mode language arabic french english spanish dark light appearance اللغة لغة عربية فرنسية إنجليزية مظهر داكن logha lougha l3arbiya 3arbiya l3arabiya 3arabiya',
  rappels:
    'rappel rappels rappeler oublier avant prévenir prevenir reminder reminders remind before تذكير تذكيرات فكرني',
  'deux-espaces':
    'espace espaces client professionnel passer basculer changer space spaces switch mode فضاء فضاءين مهني زبون تبديل',
  'lien-pro':
    'lien liens qr code partager partage réservation reservation instagram link share booking scan رابط مشاركة رمز',
  'tarifs-pro':
    'prix tarif forfait heure modifier changer prestation price rate import importer importation csv excel liste ancien outil petits travaux odd jobs استيراد لائحة ثمن',
  gratuit:
    'gratuit gratuite payant commission abonnement lancement coûte coute free cost subscription launch مجاني بالمجان اشتراك عمولة فابور fabor',
  'modifier-heure':
    'modifier changer déplacer deplacer reporter décaler decaler heure horaire date créneau creneau move change reschedule time slot later تغيير نبدل الوقت الساعة الموعد تأجيل rdv nbdl nbedel nbeddel nbedal lwa9t lwe9t lwaqt wa9t sa3a ssa3a نبدلو لوقت',
  retard:
    'retard retardé tard attendre attends arrive arrivé venu absent late delay delayed waiting arrived تأخر تأخير معطل كنتسنى pro venue vient jamais came come nobody noshow show jach majach maja t3ettel t3attel t3etal m3ettel lpro جا ماجا ماجاش مجاش تعطل',
  suspendu:
    'suspendu suspension bloqué bloque désactivé desactive banni fermé suspended blocked disabled banned موقوف توقيف محظور معلق',
  'numero-pro':
    'numéro numero téléphone telephone changer nouveau connexion phone number change new login رقم الهاتف تغيير جديد نمرة',
  'complement-pro':
    'complément complement supplément supplement proposer travaux ajouter photo extra additional propose add work عمل إضافي اقتراح زيادة',
  'offres-pro':
    'offre offres personnalisée personnalisee coach sport séance seance programme offer custom session training عرض عروض مدرب رياضة حصة',
  'photo-adresse-pro':
    'photo profil portrait adresse repère repere carte épingle epingle emplacement picture profile address map pin location صورة العنوان خريطة المحل changer modifier change',
  'numero-client':
    'numéro numero téléphone telephone changer nouveau connexion phone number change new login رقم الهاتف تغيير جديد نمرة',
  'messagerie-pro':
    'message messages messagerie discussion conversation répondre repondre cliente chat reply conversation client رسالة رسائل محادثة زبون جواب',
  'avis-pro':
    'avis note étoiles etoiles répondre repondre réponse reponse commentaire review rating reply respond stars تقييم رد جواب تعليق نجوم',
  'suspendu-pro':
    'suspendu suspension bloqué bloque refusé refuse banni professionnel suspended blocked disabled banned professional موقوف توقيف محظور مهني',
  'avis-rendez-vous':
    'avis noter attente terminé termine donner laisser review rate pending completed leave تقييم منتهي انتظار نعطي',
  securite:
    'sécurité securite sécurisé confidentialité confidentialite privé prive numéro mot passe code danger safety security private privacy safe أمان حماية خصوصية سرية',
  contact:
    'contact contacter parler joindre humain personne quelqu service client assistance support réclamation reclamation conseiller speak talk human person customer service complaint تواصل اتصال شخص خدمة الزبناء شكاية مساعدة الدعم التطبيق نهضر مع شي واحد whatsapp watsap whatsap numéro numero khdamach makhdamach nhder nhdar hder واتساب واتس رقم الرقم',
} as const satisfies Aliases;
