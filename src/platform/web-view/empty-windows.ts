/**
 * JavaScript for payment pages in a web view that also shows the windows which they open. Some pages open an empty
 * window and set its address later. The empty window would replace the page, which could then never set the address.
 * With this script, such a page gets an object instead, and the window opens as soon as the page sets its address.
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

  window.open = function (address, name) {
    if (!isEmpty(address) || (name && isOpenFrame(name))) return openWindow.apply(null, arguments);
    if (name) delayedNames.push(String(name));
    var go = function (next) { if (!isEmpty(next)) openWindow(next, '_blank'); };
    var place = {
      get href() { return 'about:blank'; },
      set href(next) { go(next); },
      assign: go,
      replace: go,
      reload: ignore,
      toString: function () { return 'about:blank'; }
    };
    // Pages often write a text such as "Please wait" into the empty window. Nobody sees this document.
    var hidden = document.implementation.createHTMLDocument('');
    var page = new Proxy({}, {
      get: function (_, key) {
        if (key === 'location') return place;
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
      close: function () { opened.closed = true; },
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
    } catch (error) {
      // Send the form as it is.
    }
  };
  // Don't use the capture phase, because many pages set the target in their own listener.
  window.addEventListener('submit', function (event) {
    if (!event.defaultPrevented) keepFields(event.target, event.submitter);
  });
  // This function sends a form without an event.
  var submit = HTMLFormElement.prototype.submit;
  HTMLFormElement.prototype.submit = function () {
    keepFields(this);
    return submit.apply(this, arguments);
  };
})();`;
