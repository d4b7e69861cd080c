/**
 * JavaScript for payment pages in a web view that also shows the windows which they open. Some pages open an empty
 * window and set its address later. The empty window would replace the page, which could then never set the address.
 * With this script, such a page gets an object instead, and the window opens as soon as the page sets its address or
 * writes a form into it.
 *
 * The script also lets forms that open a window replace the page. Otherwise, an iPhone would only load the address of
 * such a form, without its fields.
 */
export const delayEmptyWindows = `(function () {
  var openWindow = window.open.bind(window);
  var isEmpty = function (address) { return !address || String(address) === 'about:blank'; };
  var isOpenFrame = function (name) {
    return /^_(self|parent|top)$/i.test(name) || !!document.querySelector('iframe[name="' + CSS.escape(name) + '"]');
  };
  var ignore = function () {};
  var delayedNames = [];
  var hasSentForm = false;

  window.open = function (address, name) {
    if (!isEmpty(address) || (name && isOpenFrame(name))) return openWindow.apply(null, arguments);
    if (name) delayedNames.push(String(name));
    var go = function (next) {
      if (isEmpty(next)) return;
      hidden.isDone = true;
      openWindow(next, '_blank');
    };
    var place = {
      get href() { return 'about:blank'; },
      set href(next) { go(next); },
      assign: go,
      replace: go,
      reload: ignore,
      toString: function () { return 'about:blank'; }
    };
    // Pages often write a text such as "Please wait" into the empty window. Nobody sees this document, unless it contains
    // a form for the user's bank.
    var hidden = document.implementation.createHTMLDocument('');
    var showForm = function () {
      // Do nothing if the bank's page has already been requested, because replacing the page would cancel this request.
      // Ignore forms without POST: they belong to the waiting text, for example a button that leads back to the shop.
      if (hasSentForm || hidden.isDone || !hidden.querySelector('form[method="post" i][action]')) return;
      hidden.isDone = true;
      show(hidden.documentElement.outerHTML);
    };
    var page = new Proxy({}, {
      get: function (_, key) {
        if (key === 'location') return place;
        // The page may be about to write a form. Wait until the form is complete.
        setTimeout(showForm);
        return typeof hidden[key] === 'function' ? hidden[key].bind(hidden) : hidden[key];
      },
      set: function (_, key, value) {
        if (key === 'location') go(value);
        else hidden[key] = value;
        return true;
      }
    });
    var opened = {
      closed: false,
      close: function () { opened.closed = hidden.isDone = true; },
      document: page,
      get location() { return place; },
      set location(next) { go(next); }
    };
    // All other functions of the window, such as "focus", do nothing. Its other values, such as its size, are those of
    // the current window.
    return new Proxy(opened, {
      get: function (_, key) {
        if (key in opened) return opened[key];
        return typeof window[key] === 'function' ? ignore : window[key];
      }
    });
  };

  var opensWindow = function (target) {
    return /^_blank$/i.test(target) || (delayedNames.indexOf(target) >= 0 && !isOpenFrame(target));
  };
  var keepFields = function (form, button) {
    try {
      // The attributes of the pressed button override those of the form. Read attributes instead of properties, because
      // a field named "target" or "method" would replace the form's property.
      var read = function (name) {
        return (button && button.getAttribute('form' + name)) || form.getAttribute(name);
      };
      var base = document.querySelector('base[target]');
      var target = read('target') || (base && base.getAttribute('target')) || '';
      if (!/^post$/i.test(read('method')) || !opensWindow(target)) return;
      if (button && button.getAttribute('formtarget')) button.setAttribute('formtarget', '_top');
      else form.setAttribute('target', '_top');
      hasSentForm = true;
    } catch (error) {
      // Send the form as it is.
    }
  };
  var handleSubmit = function (event) {
    if (!event.defaultPrevented) keepFields(event.target, event.submitter);
  };
  // Don't use the capture phase, because many pages set the target in their own listener.
  window.addEventListener('submit', handleSubmit);
  // This function sends a form without an event.
  var submit = HTMLFormElement.prototype.submit;
  HTMLFormElement.prototype.submit = function () {
    // Move a form from an empty window into the page, because it can't be sent from a document without a window.
    if (!this.ownerDocument.defaultView) {
      this.ownerDocument.isDone = true;
      this.setAttribute('target', '_top');
      document.body.appendChild(this);
    }
    keepFields(this);
    return submit.apply(this, arguments);
  };

  // Replaces the page with "html". If the page is in an iframe, the bank's page replaces the whole page, not only the
  // iframe.
  var show = function (html) {
    document.open();
    // Add the listener again, because "document.open" removes all listeners.
    window.addEventListener('submit', handleSubmit);
    document.write('<base target="_top">' + html);
    document.close();
  };
})();`;
